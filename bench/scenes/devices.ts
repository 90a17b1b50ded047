/*
 * Compares a long list of orders with a shorter one, in its first frame and in scrolling.
 * `getThere` opens the wrapper, sets the reply with `count` orders, then shows the list and lets
 * it settle. The reply has to be in place before the route is opened.
 */
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {sampleOrders} from '~sandbox/bank/replies/devices';
import {ok} from '~sandbox/bank/reply';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

const FIRST_ORDER = 'ORD5001';

function showOrders({until}: Stage) {
  openRoute('MyOrders');
  return until(FIRST_ORDER);
}

async function getThere(stage: Stage, count: number) {
  await stage.open('devicemanagementwrapper');
  stage.reply({
    '/device-lifecycle-service/v1/orders/details': ok({orderList: sampleOrders(count), totalPageCount: 1}),
  });
  await showOrders(stage);
  await stage.settle();
}

const firstFrame =
  (count: number): Play =>
  async stage => {
    // The screen is rendered once before the measurement, so that loading its code doesn't count.
    await getThere(stage, count);
    // Leaves the orders, so that the measured `showOrders` has to open them again instead of
    // finding the first order already shown.
    navigationRef.goBack();
    await stage.settle();
    await stage.measure(() => showOrders(stage));
  };

const scrollStep =
  (count: number): Play =>
  async stage => {
    await getThere(stage, count);
    await stage.measure(() => stage.scroll('Order ID'), 5);
    // Counted after the fifth scroll, so it tells how many rows are mounted by then.
    stage.count('rows', 'Order ID');
  };

export const scenes: Scenes = {
  '2,000 orders: the first frame / 200 orders': {aim: 1.2, own: firstFrame(2000), against: firstFrame(200)},
  '2,000 orders: a scroll step / 200 orders': {aim: 1.2, own: scrollStep(2000), against: scrollStep(200)},
};
