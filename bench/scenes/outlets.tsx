/*
 * Compares the app's outlet list with a plain `FlatList` that renders the same rows from the same
 * store, and checks that a moving agent renders nothing in the list. The plain list fills itself
 * through the shared state, so both sides get equal data.
 */
import {FlatList} from 'react-native';
import {startVisit} from '@/trovik/attendance/visit/startVisit';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {Row} from '@/trovik/outlets/DataTableComp';
import {OUTLETS} from '~sandbox/bank/numbers';
import {host} from '~sandbox/host/host';
import {firstFrame, type LongList, openWithRows, outletList, scrollStep} from '../longList';
import type {Scenes} from '../scene';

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

/**
 * Replaces just the way the list is opened; the filling stays that of `outletList`.
 */
const plainList: LongList = {...outletList, open: ({draw}) => draw(<PlainList />)};

export const scenes: Scenes = {
  '10,000 outlets: the first frame / a plain list of the same rows': {
    aim: 1.2,
    own: firstFrame(outletList),
    against: firstFrame(plainList),
  },

  '10,000 outlets: a scroll step / a plain list of the same rows': {
    aim: 1.2,
    atMost: {rows: 70},
    own: scrollStep(outletList),
    against: scrollStep(plainList),
  },

  '10,000 outlets: the agent on a visit moves': {
    atMost: {components: 0},
    async own(stage) {
      await openWithRows(stage, outletList);
      const data = {Mobile_No: OUTLETS.retailer, latitude: 28.6139, longitude: 77.209};
      // The check-in details are sent to the store before the visit starts, and both use the same
      // outlet and place.
      dispatch.fetchCheckInDetails({data});
      startVisit(data, {remarks: () => '', onOver: ignore});
      await stage.settle();
      await stage.measure(() => {
        // The latitude grows by 0.0006 degrees, which is about 67 metres to the north.
        host.emit('onBackgroundLocation', {latitude: 28.6145, longitude: 77.209});
        return stage.settle();
      });
      // A visit that ignored the new location would render no component either and meet the limit.
      // The distance proves that the event arrived.
      if (!store.getState().travelledDistance) throw new Error('The visit takes no notice');
    },
  },
};
