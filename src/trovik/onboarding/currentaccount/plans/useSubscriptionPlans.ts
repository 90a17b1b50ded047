import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {poll} from '@/shared/requests/poll';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';
import {Cont} from '../common/tables/Cont';
import {useWait} from '../common/waiting/useWait';
import {
  type PlanPrices,
  type PlansRecord,
  type PlanType,
  planPrices,
  subscriptionPlansDefault,
} from './planPrices';
import {getPlans} from './planRequests';

export function useSubscriptionPlans() {
  const {life, loader, end} = useWait();
  const [prices, setPrices] = useState<PlanPrices>();
  const [chosen, choose] = useState<PlanType>();

  useOnFirstShow(async () => {
    loader.show();
    const record = await poll({
      signal: life,
      read: getPlans,
      decide: answer => answer ?? undefined,
      limit: Cont.maxRetryLimit + 1,
      pause: () => Cont.time_interval_2000,
      giveUp: (): PlansRecord => ({subscriptionPlans: subscriptionPlansDefault}),
    });
    if (record && end()) setPrices(planPrices(record));
  });

  function proceed() {
    if (!prices || !chosen) return;
    dispatch.caSubScriptionDetails(
      chosen === Cont.YEARLY
        ? {subscriptionType: Cont.Yearly, amount: prices.yearlyFee, monthlyFee: ''}
        : {subscriptionType: Cont.Monthly, amount: prices.onboardingFee, monthlyFee: prices.monthlyFee},
    );
    openRoute('ChargesScreen', {fromScreen: 'ChargesScreen'});
  }

  return {prices, chosen, choose, proceed};
}
