// An agent's registration as field sales executive (FSE). Only the promoters and the service executive aren't one yet.

import type {FseAppState} from '@/trovik/core/state/areas/promotion';
import {AGENTS} from '../numbers';
import {personOf} from '../people';
import {nextStates, type Post, type Promoter, promoters} from '../promoters';
import {type Cases, ok, type Replies} from '../reply';
import {remember, type Session} from '../session';

/**
 * Derived from the promoters, so a new one there is listed here too.
 */
export const cases: Cases = Object.entries(promoters).map(([mobileNo, {about}]) => [
  mobileNo,
  `signs in; ${about}`,
]);

/**
 * How far one agent's registration has come. It changes with each step posted and with each read
 * of the state.
 */
interface Application {
  /** What the next reads give, one after the other. The last one is repeated. */
  states: FseAppState[];
  /**
   * Steps sent so far, refused ones included.
   */
  posted: Post[];
}

/**
 * Keyed by mobile number, so that agents who sign in during one session don't share an
 * application.
 */
const applicationsOf = remember('promotion', () => ({}) as Record<string, Application>);

/**
 * Agents outside the promoters' table have nothing to go wrong: a service executive starts without
 * a state, everyone else is at 7009.
 */
const promoterOf = ({mobileNo}: Session): Omit<Promoter, 'about'> =>
  promoters[mobileNo] ?? (personOf(mobileNo).promoterType === 'Service_BDE' ? {} : {appState: '7009'});

/**
 * Created at the first read or step, whichever comes first.
 */
function applicationOf(session: Session): Application {
  const applications = applicationsOf(session);
  applications[session.mobileNo] ??= {states: [{appState: promoterOf(session).appState}], posted: []};
  return applications[session.mobileNo];
}

/** Only the second read after the request gives the next state. The first gives the old one, without its checks. */
const step = (post: Post, data?: object) => (_: unknown, session: Session) => {
  const application = applicationOf(session);
  // Special refusals and outcomes hold for the first try of a step. When it is posted again both
  // are empty, and the step takes its normal course.
  const {refusals, outcomes} = application.posted.includes(post) ? ({} as Promoter) : promoterOf(session);
  // Must come before the refusal returns. Otherwise the same step would be refused for ever.
  application.posted.push(post);
  if (refusals?.[post]) return refusals[post];
  // Applying starts at 7005; the other steps stay at the state that the next read would have
  // given.
  const appState = post === 'apply' ? '7005' : application.states[0].appState;
  // Replaces any states not read yet. The old state is rebuilt from appState alone, which drops
  // its checks.
  application.states = [{appState}, outcomes?.[post] ?? nextStates[post]];
  return ok(data);
};

export const promotion: Replies = {
  '/prm/api/v1/application/fse/state/phone': (_, session) => {
    const {states} = applicationOf(session);
    // Uses up a state per read until one is left, so polling moves the application on and then
    // stays put.
    const state = states.length > 1 ? states.shift() : states[0];
    // An agent without a state gets code 8003 in place of data. This is the service executive's
    // case until a step is posted.
    return state?.appState ? ok(state) : ok(undefined, {code: '8003'});
  },
  '/prm/api/v1/application/fse/fseUpgradation': step('apply', {appId: 'FSE-2041', maskedAadhaar: '7058'}),
  '/app-services/v1/promoter/{mobileNo}': ok({dob: '15/08/1994', gender: 'F', parentNo: AGENTS.distributor}),
  '/app-services/v1/fse/config': ok({
    language: ['English', 'Hindi', 'Bengali', 'Marathi', 'Tamil'].map((language, index) => ({
      language,
      languageId: `00${index + 1}`,
    })),
  }),
  '/app-services/v1/fse/customer/create': step('create'),
  '/prm/api/v1/application/fse/saveConsent': ok(),
  '/prm/api/v1/docs/aadhaar/fse/aua': step('authenticate'),
  '/prm/api/v1/application/fse/fseUpgradationDone': step('finish'),
  '/app-services/v1/distUpgrade': (_, session) =>
    promoterOf(session).upgrade ??
    ok(undefined, {description: 'You are a distributor now. Please sign up again.'}),
};
