/*
 * Measures the bill payment screens: opening and searching a list of 5,000 billers, the first
 * frames of several screens, and a further page of the payment history. `opening` and `typing`
 * take another play that leads to a form with its list closed, so the same measured step runs on
 * the app's form and on a plain stack drawn here. Whatever shouldn't count, such as the list's
 * first rendering, has to happen in that earlier play. Replies are set before the start, since a
 * screen may ask for them at once.
 */
import {useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useState} from 'react';
import {FlatList, Pressable, Text, TextInput} from 'react-native';
import {dropdown} from '~sandbox/bank/billers';
import {payment} from '~sandbox/bank/replies/billHistory';
import {ok} from '~sandbox/bank/reply';
import {outsideBills} from '../foreignCode';
import type {Play, Scenes} from '../scene';

/**
 * 7919 and 5000 share no factor, so each number from 0 to 4999 comes up exactly once, but out of
 * order: indexes 0, 1 and 2 give 0, 2919 and 838. The plain list thus has real sorting to do and
 * meets no equal values.
 */
const billers = Array.from({length: 5000}, (_, index) => ({
  code: `B${index}`,
  value: `Biller number ${(index * 7919) % 5000}.`,
}));

/**
 * First in string order, as no other number begins with 0, so it is mounted without scrolling. The
 * full stop matters in such names: without it, number 1 would also match 10 and 100.
 */
const FIRST = 'Biller number 0.';

function PlainRow({text, wanted, onPress}: {text: string; wanted: string; onPress: () => void}) {
  // The row must contain `wanted`, which the list's filter ensures. For "Biller number 12." and
  // "1" the bold part runs from 14 to 15. An empty search gives 0 and 0, so nothing is bold and
  // the last slice is the whole text.
  const start = text.toLowerCase().indexOf(wanted);
  const end = start + wanted.length;
  return (
    <Pressable onPress={onPress} style={{height: 57}}>
      <Text>
        {text.slice(0, start)}
        {end > start && <Text style={{fontWeight: 'bold'}}>{text.slice(start, end)}</Text>}
        {text.slice(end)}
      </Text>
    </Pressable>
  );
}

function PlainList() {
  const {goBack} = useNavigation();
  // Sorted once per mount, in the initializer, so opening the list pays for it and typing doesn't.
  // The copy is needed because `sort` works in place and `billers` is shared.
  const [sorted] = useState(() => [...billers].sort((one, other) => (one.value < other.value ? -1 : 1)));
  const [search, setSearch] = useState('');
  const wanted = search.toLowerCase();
  return (
    <>
      <TextInput accessibilityLabel="Search" value={search} onChangeText={setSearch} />
      <FlatList
        data={wanted ? sorted.filter(({value}) => value.toLowerCase().includes(wanted)) : sorted}
        keyExtractor={({code}) => code}
        initialNumToRender={12}
        windowSize={5}
        renderItem={({item}) => <PlainRow text={item.value} wanted={wanted} onPress={goBack} />}
      />
    </>
  );
}

function PlainForm() {
  const {navigate} = useNavigation<{navigate(name: string): void}>();
  return (
    <Pressable onPress={() => navigate('List')}>
      <Text>Biller</Text>
    </Pressable>
  );
}

const Stack = createNativeStackNavigator();

/** Opens the plain list once and closes it, as happens with the form's list in `openForm`. */
const drawPlain: Play = async ({draw, press, settle}) => {
  await draw(
    <Stack.Navigator>
      <Stack.Screen name="Form" component={PlainForm} />
      <Stack.Screen name="List" component={PlainList} />
    </Stack.Navigator>,
  );
  // One press after the other: the second closes the list through `goBack`, so the play ends on
  // the form.
  for (const name of ['Biller', FIRST]) await press(name).then(settle);
};

/** The form opens its list by itself. Choosing a biller closes it. */
const openForm: Play = async ({reply, start, settle, press}) => {
  reply({'/fields/1/ELECTRICITY/1': ok({fields: [dropdown(1, 'Biller', billers)]})});
  start('tillora');
  await settle();
  await press(FIRST);
  await settle();
};

const opening =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    // Waits for the second row, because the first was chosen on the way here and a form may still
    // show its name.
    await stage.measure(() => stage.press('Biller').then(() => stage.until('Biller number 1.')));
  };

const typing =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    await stage.press('Biller');
    await stage.settle();
    // Types "1" to "9". Each turn filters all 5,000 again; 2,084 names contain a "1", and 1,355 a
    // "9".
    await stage.measure(turn => stage.type('Search', String(turn)), 9);
  };

const firstFrame =
  (launch: object, shown = 'Biller Details'): Play =>
  ({measure, start, until}) =>
    measure(() => {
      start('tillora', launch);
      return until(shown);
    });

/** The first page has `listed` payments. A pull brings eight more, which go above the others like any further page. */
const furtherPage =
  (listed: number): Play =>
  async ({reply, start, settle, measure, emit, find, until}) => {
    const bring = (first: number, length: number) =>
      reply({
        '/transactions/history': ok({transactions: Array.from({length}, (_, at) => payment(first + at))}),
      });
    bring(0, listed);
    start('tillora', {screenName: 'transaction_history'});
    await settle();
    await measure(async turn => {
      // Turns count from 1, so with 100 listed the first pull brings 108 to 115 and the fifth 140
      // to 147. No number comes twice, so the wait below can't end on an older row.
      const first = listed + 8 * turn;
      bring(first, 8);
      await emit(
        find('refresh control', ({name}) => name === 'AndroidSwipeRefreshLayout'),
        'topRefresh',
      );
      await until(`Biller ${first}.`);
    }, 5);
  };

export const scenes: Scenes = {
  '5,000 billers: opening their list / a plain screen that sorts them': {
    aim: 1.5,
    own: opening(openForm),
    against: opening(drawPlain),
  },
  '5,000 billers: a letter in the search / a plain screen that filters them': {
    aim: 1.5,
    own: typing(openForm),
    against: typing(drawPlain),
  },
  "From the start to a retailer's biller form": {
    without: outsideBills('retailer'),
    own: firstFrame({screenName: 'insurance_msp'}),
  },
  "From the start to a merchant's biller form": {
    without: outsideBills('merchant'),
    own: firstFrame({}),
  },
  "From the start to a merchant's landing": {
    without: {
      ...outsideBills('merchant'),
      'history and terms': /^src\/bbps\/merchant\/history\/|BBPSTncComponent|@noble/,
    },
    own: firstFrame({screenName: 'pay_bill'}, 'Electricity'),
  },
  'A further page of the history: with 1,000 payments listed / with 100': {
    aim: 1.2,
    own: furtherPage(1000),
    against: furtherPage(100),
  },
};
