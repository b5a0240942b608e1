// Hands the page what the microphone hears, about forty times a second (see src/platform/recorder).
registerProcessor(
  'microphone',
  class extends AudioWorkletProcessor {
    heard = []

    process([[samples]]) {
      if (!samples) return true
      for (const sample of samples) this.heard.push(Math.max(-1, Math.min(1, sample)) * 0x7fff)
      if (this.heard.length >= 1024) {
        this.port.postMessage(Int16Array.from(this.heard))
        this.heard = []
      }
      return true
    }
  },
)
