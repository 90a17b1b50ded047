import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openGate} from '../common/service/requestGate';
import {useStep} from '../common/steps/useStep';
import {type Features, getFeatures} from './featureRequests';

export function useFeaturePage() {
  const {run} = useStep();
  const [content, setContent] = useState<{features?: Features; code?: string}>();

  useOnFirstShow(async () => {
    // This is a new opening. It may send requests, even if the last one ended with an expired session.
    openGate();
    setContent(await run(getFeatures));
  });

  return {...content};
}
