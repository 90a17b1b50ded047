import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Captures the agent's fingerprint for an authentication. Event: "sendAgentInformation". */
export const getNewBioMetricDetectDeviceAgent = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewAgentBioMetric.getNewBioMetricDetectDeviceAgent(consentGiven, token, ignored);
