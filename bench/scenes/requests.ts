/*
 * Compares a request through the app's own function with a bare one to the same address, both sent
 * from the open dashboard.
 */
import {sendHttp} from '@/device/sendHttp';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {AGENTS} from '~sandbox/bank/numbers';
import type {Play, Scenes} from '../scene';

const url = 'https://services.trovik.example/app-services/v1/users/user-profile';
const payload = {mobileNo: AGENTS.teamLead};
/**
 * Made once in advance, so the bare call's turns don't pay for it.
 */
const body = JSON.stringify(payload);

/**
 * Takes a function, because each of the 20 turns must send a new request.
 */
const sending =
  (send: () => Promise<unknown>): Play =>
  async ({open, measure, finish}) => {
    await open('Dashboard');
    await measure(() => finish(send()), 20);
  };

export const scenes: Scenes = {
  "The script's work for a request to the bank / for a bare call": {
    own: sending(() => initiateAPICall({url, payload})),
    against: sending(() => sendHttp({method: 'POST', url, headers: {}, body, limit: 30_000})),
  },
};
