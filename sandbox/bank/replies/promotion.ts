// An agent's way to field sales executive (FSE). Everyone but the service executive has gone it.
import {personOf} from '../people';
import {type Cases, ok, type Replies} from '../reply';

export const cases: Cases = [];

export const promotion: Replies = {
  '/prm/api/v1/application/fse/state/phone': (_, {mobileNo}) =>
    ok({appState: personOf(mobileNo).promoterType === 'Service_BDE' ? '7006' : '7009'}),
  '/prm/api/v1/application/fse/fseUpgradationDone': ok({}),
  '/app-services/v1/distUpgrade': {
    body: {meta: {status: 0, description: 'You are a distributor now. Please sign up again.'}},
  },
};
