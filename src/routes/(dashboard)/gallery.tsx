export { GalleryScreen as default } from '@/package/GalleryScreen';
