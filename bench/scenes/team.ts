/*
 * Compares the KPI dashboard of a large team with that of a smaller one, in scrolling and in
 * choosing a metric. `openWith` sets the reply before it opens the route, with all members on a
 * single page.
 */
import {ok} from '~sandbox/bank/reply';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

async function openWith(count: number, {reply, open}: Stage) {
  const teamDetailsDtoList = Array.from({length: count}, (_, index) => ({
    userNo: String(9100000000 + index),
    userName: `Member number ${index + 1}.`,
    userType: 'PR',
  }));
  reply({'/fetch/teamDetails': ok({teamDetailsDtoList, totalPageCount: 1})});
  await open('KpiDashboard');
}

const scrollStep =
  (count: number): Play =>
  async stage => {
    await openWith(count, stage);
    await stage.measure(() => stage.scroll('Member number'), 5);
    // The text stands once in each member's name, so its count is the number of mounted names.
    stage.count('rows', 'Member number');
  };

const tick =
  (count: number): Play =>
  async stage => {
    await openWith(count, stage);
    // Opens the choice of metrics and lets it settle first, so the step is just the press on one
    // of them.
    await stage.press('Metric');
    await stage.settle();
    await stage.measure(() => stage.press('Growth'), 5);
  };

export const scenes: Scenes = {
  'KPI dashboard: a scroll step with 2,000 members / with 200': {
    aim: 1.5,
    atMost: {rows: 70},
    own: scrollStep(2000),
    against: scrollStep(200),
  },
  'KPI dashboard: a ticked metric with 2,000 members / with 200': {
    aim: 1.5,
    own: tick(2000),
    against: tick(200),
  },
};
