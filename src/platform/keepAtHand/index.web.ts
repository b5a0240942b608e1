import { Asset } from 'expo-asset'

/** Fetches pictures, when there is time, that have to show once the line is down. */
export const keepAtHand = (pictures: number[]) => {
  for (const picture of pictures) {
    const link = document.createElement('link')
    Object.assign(link, { rel: 'prefetch', as: 'image', href: Asset.fromModule(picture).uri })
    document.head.append(link)
  }
}
