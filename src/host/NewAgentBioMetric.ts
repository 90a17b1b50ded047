import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Takes the agent's fingerprint for an authentication; it comes as "sendAgentInformation". */
export const getNewBioMetricDetectDeviceAgent = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewAgentBioMetric.getNewBioMetricDetectDeviceAgent(consentGiven, token, ignored);
