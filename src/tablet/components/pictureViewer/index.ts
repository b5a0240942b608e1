export { ImageGallery } from './ImageGallery'
export { ImagePreview } from './ImagePreview'
