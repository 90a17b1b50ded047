import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {dispatch} from '@/trovik/core/state/store';
import {openGate} from '../common/service/requestGate';
import {useStep} from '../common/steps/useStep';
import {type Features, getFeatures} from './featureRequests';

export function useFeaturePage() {
  const {run} = useStep();
  const [content, setContent] = useState<{features?: Features; code?: string}>();

  useOnFirstShow(async () => {
    // This is a new opening. Even if the former customer's session has expired, it may send requests, and a late reply
    // about that session doesn't end it.
    openGate();
    dispatch.saveCaSession(null);
    setContent(await run(getFeatures));
  });

  return {...content};
}
