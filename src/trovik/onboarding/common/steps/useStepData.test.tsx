import {screen} from '@testing-library/react-native';
import type {Replies, Reply} from '../../../../../sandbox/bank/reply';
import {openDistributorStep} from '../../../../../sandbox/testing/openDistributorStep';
import {badGateway} from '../../../../../sandbox/testing/replies';
import {isLoaderOn, popup, shownRoute} from '../../../../../sandbox/testing/shown';
import {press, pressEach, pressTwice, rest, type} from '../../../../../sandbox/testing/user';
import type {StepRoute} from './steps';

jest.useFakeTimers();

type Open = (route: StepRoute, replies: Replies) => ReturnType<typeof openDistributorStep>;

const distributor: Open = (route, replies) =>
  openDistributorStep(route, {distributor: '9000000214', replies});

/** The field is filled in before the missing reply comes. Then the text shows, and the entry can be chosen. */
type Arrival = {typed?: string; shows?: string; offers?: [field: string, entry: string]};

test.each<[StepRoute, lacks: string, Open, Arrival, first?: Reply]>([
  [
    'SettlementAccountDetails',
    '/get/settlement/account',
    distributor,
    {typed: 'Account Name', shows: 'NRMV0001201'},
  ],
])(
  '%s without a reply to %s: "Proceed" only asks again',
  async (route, path, open, arrival, first = badGateway) => {
    const {typed, shows, offers = []} = arrival;
    const replies = {[path]: first};
    const sent = await open(route, replies);
    await rest();
    if (popup()) await press('Ok');
    if (typed) await type(typed, 'Typed');
    delete replies[path];
    await pressTwice('Proceed');
    await rest();
    expect([shownRoute(), popup(), isLoaderOn()]).toEqual([route, undefined, false]);
    if (typed) expect(screen.getByLabelText(typed).props.value).toBe('Typed');
    if (shows) screen.getByDisplayValue(shows);
    await pressEach(...offers);
    expect(sent().filter(({path: asked}) => /save|update|captureAddress/.test(asked))).toEqual([]);
  },
);
