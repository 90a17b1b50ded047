// KPIs, the team and tasks.
import {type Cases, ok, type Replies} from '../reply';

export const cases: Cases = [];

export const team: Replies = {
  '/kpi-service/v1/kpi/loadKpiConfig': ok({automatedCategoryVsKpiNamesAndVariablesMap: {}}),
  '/kpi-service/v1/kpi/loadKpiStaticConfig': ok({}),
};
