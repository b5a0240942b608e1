import { BackLevel, onBackKey } from '../backKey'

// Stands in for the camera app of a tablet: the learner films, looks at it, and takes it or films anew.

const bitRate = 2_048_000
/** The kinds that a browser may write, the one that every tablet plays first. */
const kinds = [
  ['video/mp4', 'mp4'],
  ['video/webm', 'webm'],
] as const

const css = `
  dialog.camera { width: 100vw; height: 100vh; max-width: none; max-height: none; padding: 0; border: 0; background: #000 }
  dialog.camera video { width: 100%; height: 100%; object-fit: contain }
  dialog.camera video.live { transform: scaleX(-1) }
  dialog.camera div { position: absolute; bottom: 4vh; left: 0; right: 0; display: flex; gap: 48px; align-items: center; justify-content: center }
  dialog.camera output { position: absolute; top: 4vh; left: 50%; transform: translateX(-50%); padding: 6px 18px; border-radius: 20px; background: rgba(0, 0, 0, 0.45); color: #fff; font: 24px sans-serif }
  dialog.camera output:empty { display: none }
  dialog.camera button { width: 72px; height: 72px; padding: 16px; border: 0; border-radius: 50%; background: rgba(0, 0, 0, 0.45); cursor: pointer }
  dialog.camera button.main { width: 88px; height: 88px; background: #fff }
  dialog.camera svg { display: block; width: 100%; height: 100%; fill: none; stroke: #fff; stroke-width: 3; stroke-linecap: round; stroke-linejoin: round }
`
const glyphs = {
  Close: '<path d="M5 5L19 19M19 5L5 19"/>',
  Record: '<circle cx="12" cy="12" r="11" fill="#FF5A4F" stroke="none"/>',
  Stop: '<rect x="4" y="4" width="16" height="16" rx="3" fill="#FF5A4F" stroke="none"/>',
  Again: '<path d="M19 8C16 2 5 4 4 12C5 21 18 21 20 13M20 3L19 9L13 8"/>',
  Use: '<path d="M4 13L10 19L20 6" stroke="#32CDFF" stroke-width="4"/>',
}
type Glyph = keyof typeof glyphs

const toClock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`

/** Resolves with nothing when the learner closes it, and rejects when there is no camera. */
export const film = async (longest: number): Promise<File | undefined> => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' }, audio: true })
  const [type, ending] = kinds.find(([name]) => MediaRecorder.isTypeSupported(name)) ?? kinds[0]

  const dialog = document.createElement('dialog')
  dialog.className = 'camera'
  const style = document.createElement('style')
  style.textContent = css
  const screen = document.createElement('video')
  screen.playsInline = true
  const clock = document.createElement('output')
  const bar = document.createElement('div')
  dialog.append(style, screen, clock, bar)
  const offer = (...buttons: [Glyph, () => void][]) =>
    bar.replaceChildren(
      ...buttons.map(([name, press]) => {
        const button = document.createElement('button')
        button.ariaLabel = name
        button.className = name === 'Close' || name === 'Again' ? '' : 'main'
        button.innerHTML = `<svg viewBox="0 0 24 24">${glyphs[name]}</svg>`
        button.onclick = press
        return button
      }),
    )

  return new Promise((resolve) => {
    let recorder: MediaRecorder | undefined
    let timer: ReturnType<typeof setInterval>
    let address = ''
    const close = (file?: File) => {
      clearInterval(timer)
      if (recorder) recorder.onstop = null
      for (const track of stream.getTracks()) track.stop()
      URL.revokeObjectURL(address)
      stopListening()
      dialog.remove()
      resolve(file)
    }
    const stopListening = onBackKey(() => {
      close()
      return true
    }, BackLevel.above)

    const show = () => {
      URL.revokeObjectURL(address)
      clock.textContent = toClock(longest)
      screen.className = 'live'
      screen.removeAttribute('src')
      Object.assign(screen, { srcObject: stream, muted: true, loop: false })
      screen.play().catch(() => {})
      offer(['Close', () => close()], ['Record', record])
    }
    const record = () => {
      const pieces: Blob[] = []
      const begin = Date.now()
      recorder = new MediaRecorder(stream, { mimeType: type, videoBitsPerSecond: bitRate })
      const stop = () => {
        clearInterval(timer)
        if (recorder?.state === 'recording') recorder.stop()
      }
      recorder.ondataavailable = ({ data }) => pieces.push(data)
      recorder.onstop = () => showAgain(new File(pieces, `video.${ending}`, { type }))
      recorder.start()
      timer = setInterval(() => {
        const left = longest - (Date.now() - begin) / 1000
        clock.textContent = toClock(Math.max(0, Math.ceil(left)))
        if (left <= 0) stop()
      }, 200)
      offer(['Stop', stop])
    }
    const showAgain = (file: File) => {
      address = URL.createObjectURL(file)
      clock.textContent = ''
      screen.className = ''
      Object.assign(screen, { srcObject: null, src: address, muted: false, loop: true })
      screen.play().catch(() => {})
      offer(['Again', show], ['Use', () => close(file)])
    }

    document.body.append(dialog)
    // Escape is the app's back key.
    dialog.oncancel = (event) => event.preventDefault()
    dialog.showModal()
    show()
  })
}
