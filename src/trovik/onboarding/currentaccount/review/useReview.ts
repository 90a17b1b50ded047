import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {maskedPan} from '../common/masks';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {type Application, readApplication} from './reviewRequests';
import type {DocumentsRecord} from './sections';

type EditRoute = 'EditBasicDetails' | 'EditCorrAddressDetails' | 'EditBusinessDeatils';

export function useReview({navigation}: ScreenProps<'ReviewScreen'>) {
  const pan = useAppState('caPanRecords');
  const {run, isBusy} = useStep();
  const [application, setApplication] = useState<Application>({});
  const [documents, setDocuments] = useState<DocumentsRecord>({});

  useOnFirstShow(async () => {
    const read = await run(readApplication);
    if (!read) return;
    setApplication(read);
    if (!read.aadhaar) return;
    const {masked} = read.aadhaar;
    setDocuments({
      pan_num: maskedPan(pan?.panNo),
      aadhaar_num: masked,
      aadhaar_Num_Error: masked ? '' : errorPrismicValue(Cont.finalBiometricError, Cont.aadhaarNumberError),
    });
  });

  /** Without `route`, the nominee is edited: it has no edit screen, but its step is directly below the review. */
  function onPressEdit(route?: EditRoute) {
    navigation.goBack();
    if (!route) return;
    dispatch.editReviewFlag(true);
    openRoute(route);
  }

  const handleProceed = () => openRoute('TncPage', {fromScreen: 'TncPage'});

  return {...application, documents, isBusy, onPressEdit, handleProceed};
}
