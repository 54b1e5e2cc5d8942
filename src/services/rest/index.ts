export { getSetupIntent, getUserInfo, registerDevice } from './account';
export { basicAuthorization } from './jsonOptions';
export { checkReturnLocation } from './checkReturnLocation';
export { getStations } from './getStations';
export { uploadDocumentsAction } from './uploadDocuments';
export { uploadPhoto } from './uploadPhoto';
