// KPIs, the team and tasks.
import {ok, type Replies} from '../reply';

export const team: Replies = {
  '/kpi-service/v1/kpi/loadKpiConfig': ok({automatedCategoryVsKpiNamesAndVariablesMap: {}}),
  '/kpi-service/v1/kpi/loadKpiStaticConfig': ok({}),
};
