import { files } from '@/platform/files'
import { STORAGE_AUDIO_LOCALIZATION, storage } from '../storage'
import { AudioPlayer } from './AudioPlayer'
import { audioDownloadPlayer } from './audioDownloadPlayer'
import { setUsePlay2d } from './play2d'
import { sharedAudioPlayer } from './sharedAudioPlayer'

// Sounds that end when a test says so. A path with "missing" in it cannot be loaded.
const mockHeard: string[] = []
const mockEnds = new Map<string, (isFinished: boolean) => void>()
jest.mock('@/platform/playback', () => ({
  loadSound: (path: string, onLoaded: (error?: Error) => void) => {
    let isReleased = false
    const silence = () => {
      if (mockEnds.delete(path)) mockHeard.push(`${path} stops`)
    }
    queueMicrotask(() => !isReleased && onLoaded(path.includes('missing') ? new Error('missing') : undefined))
    return {
      play: (onEnd: () => void) => {
        mockHeard.push(path)
        mockEnds.set(path, onEnd)
      },
      stop: silence,
      release: () => {
        isReleased = true
        silence()
      },
    }
  },
}))

const settle = () => new Promise((resolve) => setTimeout(resolve))
const finish = async (path: string) => {
  mockEnds.get(path)?.(true)
  await settle()
}
/** Hears how a play ends, in the order of what can be heard. */
const listen =
  (name: string) =>
  (...result: unknown[]) =>
    void mockHeard.push(`${name}: ${result}`)

beforeEach(() => {
  for (const way of ['log', 'warn'] as const) jest.spyOn(console, way).mockImplementation()
  mockHeard.length = 0
  mockEnds.clear()
})

describe.each([
  ['the playback', false],
  ['the 2D engine', true],
])('through %s', (_, isOn) => {
  beforeEach(() => setUsePlay2d(isOn))

  test('a sound that is stopped ends with the next one, before that can be heard', async () => {
    const player = new AudioPlayer()
    player.play('a', undefined, listen('a'))
    await settle()
    player.stop()
    await settle()
    expect(mockHeard).toEqual(['a', 'a stops'])
    player.play('b', undefined, listen('b'))
    await settle()
    await finish('b')
    expect(mockHeard).toEqual(['a', 'a stops', 'a: false', 'b', 'b stops', 'b: true'])
    expect(player.lastPlayEndCb).toBeUndefined()
  })

  test('a sound that nobody waits for runs on beside the next one', async () => {
    const player = new AudioPlayer()
    player.play('a')
    await settle()
    player.play('b', undefined, listen('b'))
    await settle()
    await finish('a')
    await finish('b')
    expect(mockHeard).toEqual(['a', 'b', 'a stops', 'b stops', 'b: true'])
  })

  test('a missing file is told, and so is a player that goes', async () => {
    const player = new AudioPlayer()
    player.play('missing', listen('loaded'), listen('missing'))
    await settle()
    player.play('b', undefined, listen('b'))
    player.destroy()
    await settle()
    expect(mockHeard.filter((line) => line.includes(':'))).toEqual(['missing: false,true', 'b: false'])
    expect(mockEnds.size).toBe(0)
  })

  test('what is stopped while it loads stays silent', async () => {
    const player = new AudioPlayer()
    player.play('a', undefined, listen('a'))
    player.stop()
    await settle()
    expect(mockEnds.size).toBe(0)
    player.clearLastPlayEndCb()
    player.play('b')
    await settle()
    expect(mockHeard.join()).not.toContain(':')
  })
})

test('the shared player has one voice, whatever plays it, and none while nobody is there', async () => {
  setUsePlay2d(false)
  sharedAudioPlayer.play('cover')
  await settle()
  setUsePlay2d(true)
  sharedAudioPlayer.play('page')
  await settle()
  expect(mockHeard.splice(0)).toEqual(['cover', 'cover stops', 'page'])

  const show = (state: DocumentVisibilityState) => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state)
    document.dispatchEvent(new Event('visibilitychange'))
  }
  show('hidden')
  sharedAudioPlayer.play('put away', undefined, listen('put away'))
  sharedAudioPlayer.play('next page')
  await settle()
  expect(mockHeard.splice(0)).toEqual(['page stops', 'put away: false'])
  show('visible')
  await settle()
  expect(mockHeard).toEqual(['next page'])
})

describe('a sound of the school', () => {
  const asked: string[] = []
  let answer: () => Promise<unknown>
  const word = new Blob(['word'])

  beforeEach(async () => {
    setUsePlay2d(false)
    await storage.clearMapForKey(STORAGE_AUDIO_LOCALIZATION)
    asked.length = 0
    answer = async () => ({ ok: true, blob: async () => word })
    globalThis.fetch = jest.fn((address: string) => {
      asked.push(address.replace('http://localhost', ''))
      return answer()
    }) as unknown as typeof fetch
  })
  afterEach(() => audioDownloadPlayer.release())

  const waitFor = async (isDone: () => boolean) => {
    for (let i = 0; i < 50 && !isDone(); i += 1) await settle()
  }
  const play = async (address: string) => {
    audioDownloadPlayer.play(address, listen(address))
    await waitFor(() => audioDownloadPlayer.playing)
    return audioDownloadPlayer.localizationUri
  }

  test('is fetched once, and again when its copy has gone', async () => {
    const path = await play('/cat.mp3')
    await play('/cat.mp3')
    expect(asked).toEqual(['/cat.mp3'])
    expect(await storage.load(STORAGE_AUDIO_LOCALIZATION, btoa('/cat.mp3'))).toBe(path)
    await files.remove(path)
    answer = jest.fn(answer).mockRejectedValueOnce(new TypeError('Failed to fetch'))
    expect(await play('/cat.mp3')).not.toBe(path)
    expect(asked).toHaveLength(3)
  })

  test('gives way to the next one, and is told so once', async () => {
    const cat = await play('/cat.mp3')
    const dog = await play('/dog.mp3')
    await finish(dog)
    audioDownloadPlayer.stop()
    expect(mockHeard).toEqual([cat, `${cat} stops`, '/cat.mp3: false', dog, `${dog} stops`, '/dog.mp3: true'])
  })

  test('stays silent when it was stopped or cannot be had before it came', async () => {
    audioDownloadPlayer.play('/cat.mp3', listen('cat'))
    audioDownloadPlayer.stop()
    answer = async () => ({ ok: false, status: 404 })
    audioDownloadPlayer.play('/lost.mp3', listen('lost'))
    await waitFor(() => asked.includes('/lost.mp3'))
    await settle()
    expect(mockHeard).toEqual(['cat: false'])
    await expect(storage.load(STORAGE_AUDIO_LOCALIZATION, btoa('/lost.mp3'))).rejects.toThrow()
  })
})
