// Runs on the browser's thread for sounds, as a script of its own. It comes with the app: a recording may begin when the line is down.

const script = `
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
`

let address: string | undefined
/** Hands the page what the microphone hears, about forty times a second. */
export const getEarAddress = () => {
  address ??= URL.createObjectURL(new Blob([script], { type: 'text/javascript' }))
  return address
}
