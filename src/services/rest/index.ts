export { getSetupIntent, getUserInfo, registerDevice } from './account';
export { basicAuthorization } from './jsonOptions';
export { checkReturnLocation } from './locationCheck';
export { getStations } from './stations';
export { uploadDocumentsAction } from './uploadDocuments';
export { uploadPhoto } from './uploadPhoto';
