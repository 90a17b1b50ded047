import {useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Cont} from '../common/tables/Cont';
import {ErrorMsgHyperLink} from '../common/widgets/ErrorMsgHyperLink';
import {OutcomeCard} from '../common/widgets/OutcomeCard';
import {errFilter} from './errFilter';

const goToHome = () => openRoute('Dashboard', {fromScreen: 'FailureScreen'});

/** Shown when an application can't go on. */
export function FailureScreen({route: {params}}: ScreenProps<'FailureScreen'>) {
  const [{code, message}] = useState(() => errFilter(params.parseError, params.mobileNo));
  return (
    <OutcomeCard picture="warning" title={Cont.OH_SNAP} code={code} button={Cont.HOME_BTN} onPress={goToHome}>
      <ErrorMsgHyperLink message={message} size={16} align="center" />
    </OutcomeCard>
  );
}
