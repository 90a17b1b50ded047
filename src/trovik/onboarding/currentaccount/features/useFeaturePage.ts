import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openGate} from '../common/service/requestGate';
import {useStep} from '../common/steps/useStep';
import {type Features, getFeatures} from './featureRequests';

export function useFeaturePage() {
  const {run} = useStep();
  const [content, setContent] = useState<{features?: Features; code?: string}>();

  useOnFirstShow(async () => {
    // Whatever became of the last opening, this is a new one.
    openGate();
    setContent(await run(getFeatures));
  });

  return {...content};
}
