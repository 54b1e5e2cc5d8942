export { compressImage } from './compressImage';
export { uploadReportPhoto } from './uploadReportPhoto';
