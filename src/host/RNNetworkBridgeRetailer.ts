// The retailer's host sends the requests of bill payment: it adds address, session and encryption.
import {NativeModules} from 'react-native';
import type {BankRequest, BridgeResult} from './bankRequest';

export const createBankRequest = (request: BankRequest, answer: (result: BridgeResult) => void): void =>
  NativeModules.RNNetworkBridgeRetailer.createBankRequest(
    request.requestType,
    request.path,
    request.params,
    request.payload,
    request.additionalHeaders,
    request.isEncryptedRequest,
    answer,
  );
