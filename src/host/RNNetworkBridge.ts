// The merchant's host sends the requests of bill payment: it adds address, session and encryption.
import {NativeModules} from 'react-native';
import type {BankRequest, BridgeResult} from './bankRequest';

const HOSTS_OWN_LIMIT = -1;
const SECURE_HOST = true;
const REST_API = true;

export const createBankRequest = (request: BankRequest, answer: (result: BridgeResult) => void): void =>
  NativeModules.RNNetworkBridge.createBankRequest(
    request.requestType,
    request.path,
    request.params,
    request.payload,
    request.additionalHeaders,
    SECURE_HOST,
    request.connectionTimeout ?? HOSTS_OWN_LIMIT,
    request.socketTimeout ?? HOSTS_OWN_LIMIT,
    REST_API,
    request.isEncryptedRequest,
    answer,
  );
