import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {underLoader} from '../../../core/overlays/underLoader';
import {dispatch} from '../../../core/state/store';
import {fromSaved, useForm} from '../../common/form/form';
import {reasonOf} from '../../common/service/runRequest';
import {currentApplication, isRekyc} from '../application';
import {summaryOr} from '../stepRouting';
import {blankAccount, type SettlementValues, settlementChecks} from './settlementForm';
import {getSettlementDetails, submitSettlementDetails} from './settlementRequests';

export function useSettlementAccount(params: FromScreen) {
  const inFront = useTimeInFront();
  const form = useForm<SettlementValues>({...blankAccount, awaitsRetyping: false});

  useOnFirstShow(() =>
    underLoader(async () => {
      const saved = await getSettlementDetails();
      if (saved) form.fill({...fromSaved(blankAccount, saved), awaitsRetyping: true});
    }),
  );

  const proceed = useSingleRun(async () => {
    const life = inFront();
    form.fill({accountName: form.values().accountName.trim()});
    if (!form.passes(settlementChecks)) return;
    const outcome = await underLoader(() => submitSettlementDetails(form.values()));
    if (life.aborted) return;

    // The step states aren't asked: the deposit comes next even when it is locked.
    const next = summaryOr(isRekyc(currentApplication()) ? 'DocumentUpload' : 'SecurityDeposit', params);
    if (outcome?.end === 'accepted') openRoute(next, {fromScreen: 'SettlementAccountDetails'});
    if (outcome?.end === 'refused') {
      dispatch.showDistError({
        show: true,
        msg: reasonOf(outcome),
        btn1: 'Skip',
        btn2: 'Try Again',
        screen: next,
      });
    }
  });

  return {form, proceed};
}
