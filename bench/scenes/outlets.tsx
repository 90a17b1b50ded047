import {FlatList} from 'react-native';
import {host} from '../../sandbox/host/host';
import {startVisit} from '../../src/trovik/attendance/visit/startVisit';
import {dispatch, store, useAppState} from '../../src/trovik/core/state/store';
import {Row} from '../../src/trovik/outlets/DataTableComp';
import {changeOutletSection} from '../../src/trovik/outlets/outletSection';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

const outlets = Array.from({length: 10_000}, (_, index) => ({
  id: String(index),
  name: `Outlet number ${index + 1}.`,
  outletType: 'RET',
}));

/** The host reports the positions of this agent during a visit. */
const METRO_AGENT = '9000000003';

const ignore = () => undefined;

function PlainList() {
  const {outletData} = useAppState('outletSection');
  return (
    <FlatList
      data={outletData}
      getItemLayout={(_, index) => ({length: 60, offset: 60 * index, index})}
      windowSize={5}
      renderItem={({item, index}) => <Row row={item} number={index + 1} click={ignore} />}
    />
  );
}

const openList: Play = ({open}) => open('MyOutlets', {mobileNo: METRO_AGENT});
const drawPlainList: Play = ({draw}) => draw(<PlainList />);

function show({settle}: Stage, outletData: typeof outlets) {
  changeOutletSection({outletData});
  return settle();
}

const firstFrame =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    // Both lists have drawn rows before.
    await show(stage, outlets);
    await show(stage, []);
    await stage.measure(() => {
      changeOutletSection({outletData: outlets});
      return stage.until('Outlet number 1.');
    });
  };

const scrollStep =
  (getThere: Play): Play =>
  async stage => {
    await getThere(stage);
    await show(stage, outlets);
    await stage.measure(() => stage.scroll('Outlet number'), 5);
    stage.count('rows', 'Outlet number');
  };

export const scenes: Scenes = {
  '10,000 outlets: the first frame / a plain list of the same rows': {
    aim: 1.2,
    own: firstFrame(openList),
    against: firstFrame(drawPlainList),
  },

  '10,000 outlets: a scroll step / a plain list of the same rows': {
    aim: 1.2,
    atMost: {rows: 70},
    own: scrollStep(openList),
    against: scrollStep(drawPlainList),
  },

  '10,000 outlets: the agent on a visit moves': {
    atMost: {components: 0},
    async own(stage) {
      await openList(stage);
      await show(stage, outlets);
      const data = {Mobile_No: '9000000101', latitude: 28.6139, longitude: 77.209};
      dispatch.fetchCheckInDetails({data});
      startVisit(data, {remarks: () => '', onOver: ignore});
      await stage.settle();
      await stage.measure(() => {
        host.emit('onBackgroundLocation', {latitude: 28.6145, longitude: 77.209});
        return stage.settle();
      });
      if (!store.getState().travelledDistance) throw new Error('The visit takes no notice');
    },
  },
};
