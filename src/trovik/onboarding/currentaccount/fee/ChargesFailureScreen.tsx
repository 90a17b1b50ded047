import {useState} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {BulletLines} from '../common/widgets/BulletLines';
import {OutcomeCard} from '../common/widgets/OutcomeCard';

const codes: Partial<Record<string, string>> = {
  [Cont.QR_Failure_Error_168]: Err.FE_168,
  [Cont.QR_Failure_Error_169]: Err.FE_169,
};

const text = (id: string) => errorPrismicValue(Cont.chargesScreenError, id);

function screenFilter(status: string): {title: string; code?: string; lines: string[]} {
  if (status === Cont.QR_Attempt_Exhausted) {
    return {
      title: '',
      lines: [Cont.QR_Attempt_Exhausted_ErrMsg1, Cont.QR_Attempt_Exhausted_ErrMsg2].map(text),
    };
  }
  const title = text(Cont.QR_LoadingFailed);
  return {title, code: title ? codes[status] : undefined, lines: [text(Cont.QR_Loading_FailedMsg)]};
}

export function ChargesFailureScreen({route}: ScreenProps<'ChargesFailureScreen'>) {
  const [{title, code, lines}] = useState(() => screenFilter(route.params.status));
  return (
    <OutcomeCard
      picture="warning"
      title={title}
      code={code}
      button={Cont.HOME_BTN}
      onPress={() => openRoute('Dashboard', {fromScreen: 'ChargesFailureScreen'})}
    >
      <BulletLines lines={lines} />
    </OutcomeCard>
  );
}
