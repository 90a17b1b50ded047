import {useState} from 'react';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {VisitPage} from './VisitPage';
import {VisitSteps} from './VisitSteps';

/** The open visit. When a gate leads back here, the screen starts again. */
export function MerhcantDetails({route: {params}, navigation}: ScreenProps<'MerchantDetails'>) {
  const {merchantDetails, step = 1} = params;
  const [opening, setOpening] = useState({merchantDetails, count: 0});
  if (opening.merchantDetails !== merchantDetails) setOpening({merchantDetails, count: opening.count + 1});

  const category = useAppState('userDetails')?.category ?? '';
  const Layout = [CommonConst.RET, CommonConst.RNM].some(name => name === category) ? VisitSteps : VisitPage;
  return <Layout key={opening.count} merchantDetails={merchantDetails} step={step} navigation={navigation} />;
}
