/*
 * Compares the statement screen with a plain one that fetches, sorts and lists the same entries,
 * and the start of one root with that of the other. Both statement screens have a "Search" button
 * and show the same kind of card, so `search`, `firstFrame` and `scrollStep` work on either. They
 * differ in the play that leads there: one signs in with a passcode, the other just draws.
 */
import {useState} from 'react';
import {FlatList, Pressable, Text} from 'react-native';
import type {StatementEntry} from '@/currentaccount/statement/statement';
import {TransactionListItem} from '@/currentaccount/statement/TransactionListItem';
import {send} from '@/shared/requests/http';
import {PASSCODE} from '~sandbox/bank/holders';
import {currentEntry} from '~sandbox/bank/statements';
import {trovik} from '../foreignCode';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

const STATEMENT = '/ca_mapp/ca_transaction_history';

/** The entries of a busy shop in six months, unsorted. */
const entries = (count: number) =>
  Array.from({length: count}, (_, number) => {
    // The remainder runs from 0 to 180, so the days lie between 1 January and 30 June; `Date.UTC`
    // carries days beyond the month's end. Entry 0 falls on 1 January, entry 1 (remainder 136) on
    // 17 May and entry 2 (91) on 2 April.
    const day = new Date(Date.UTC(2026, 0, 1 + ((number * 7919) % 181)));
    return currentEntry(day.toISOString().slice(0, 10), number);
  });

function PlainStatement() {
  const [sorted, setSorted] = useState<StatementEntry[]>([]);
  async function search() {
    const {text} = await send({url: `https://bank.example${STATEMENT}`, headers: {}, body: '{}'});
    const {txnList}: {txnList: StatementEntry[]} = JSON.parse(text);
    // Each date is parsed once here and not at every comparison of the sort. The "T" turns a date
    // and time parted by a space into the ISO form.
    const timed = txnList.map(entry => ({entry, time: Date.parse(`${entry.TRAN_DATE}`.replace(' ', 'T'))}));
    setSorted(timed.sort((one, other) => other.time - one.time).map(({entry}) => entry));
  }
  return (
    <>
      <Pressable onPress={search}>
        <Text>Search</Text>
      </Pressable>
      <FlatList
        data={sorted}
        windowSize={5}
        renderItem={({item}) => <TransactionListItem element={item} account="current" />}
      />
    </>
  );
}

const drawPlain: Play = ({draw}) => draw(<PlainStatement />);

const openStatement: Play = async ({open, type, press, settle}) => {
  await open('TransactionHistory', {way: 'Current account'});
  await type('enter 4 digit passcode', PASSCODE);
  await press('SUBMIT');
  await settle();
};

/** Starts a search, and returns before its reply arrives. */
async function search({reply, press, wait}: Stage, count: number) {
  // The reply is replaced before the press, so the request that follows gets `count` entries.
  reply({[STATEMENT]: {body: {code: '0', txnList: entries(count)}}});
  await press('Search');
  await wait(50);
}

const firstFrame =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    // Cards are rendered once before the measurement, so that loading their code doesn't count.
    for (const count of [20, 0]) await search(stage, count).then(stage.settle);
    // The empty search just before leaves no old card on which the wait for "CREDITED" could end
    // at once.
    await search(stage, 10_000);
    await stage.measure(() => stage.until('CREDITED'));
  };

const scrollStep =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    await search(stage, 10_000).then(stage.settle);
    await stage.measure(() => stage.scroll('CREDITED'), 5);
    // Counts a common ending, so that cards marked "DEBITED" would count as well as those marked
    // "CREDITED".
    stage.count('rows', 'ITED');
  };

const startTo =
  (root: string, shown: string, screenName?: string): Play =>
  ({measure, start, until}) =>
    measure(() => {
      // Without a `screenName` the property is undefined, as for the sign-in form.
      start(root, {screenName});
      return until(shown);
    });

export const scenes: Scenes = {
  'From the start to the passcode entry / to the sign-in form of the field-force app': {
    aim: 1,
    without: {
      'the other root': trovik,
      'bill payment': /^src\/bbps\//,
      'the ciphers': /^src\/shared\/ciphers\//,
    },
    own: startTo('tillora', 'Enter Passcode', 'vtm_ca_profile'),
    against: startTo('trovik', 'Log in'),
  },
  'A statement of 10,000 entries: from the reply to the first frame / a plain screen that sorts them': {
    aim: 1.2,
    own: firstFrame(openStatement),
    against: firstFrame(drawPlain),
  },
  'A statement of 10,000 entries: a scroll step / a plain list of the same cards': {
    aim: 1.2,
    own: scrollStep(openStatement),
    against: scrollStep(drawPlain),
  },
};
