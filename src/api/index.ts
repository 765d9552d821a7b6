export { ApiService } from './ApiService';
export type { CallArguments } from './ApiService';
export { config, CONFIG_BASE_URL } from './config';
export type { QueryParams } from './Request';
export { NoReply, RequestError, SessionOverError } from './RequestError';
export { RestApiHelper, tryToken } from './RestApiHelper';
export { trafficRecorder, type RecordedCall } from './trafficRecorder';
