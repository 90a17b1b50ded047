import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useFreshData} from '../steps/useFreshData';
import {useStepWork} from '../steps/useStepWork';

interface Review<Sections> {
  read: (stay: AbortSignal) => Promise<Partial<Sections> | null | undefined>;
  submit: () => Promise<boolean>;
  onSubmitted: () => void;
}

/** A summary that the user has to review: "Proceed" asks whether they have, and only then is it submitted. */
export function useReview<Sections extends object>({read, submit, onSubmitted}: Review<Sections>) {
  const work = useStepWork();
  const isInFront = useIsFocused();
  const {data: sections, loadMissing} = useFreshData(read);
  const [isAsking, setAsking] = useState(false);

  const proceed = useSingleRun(async () => {
    if (!(await loadMissing())) setAsking(true);
  });

  const confirm = useSingleRun(async () => {
    setAsking(false);
    // The summary may have been read again while the question was open.
    if (await loadMissing()) return;
    if (await work(submit)) onSubmitted();
  });

  return {
    sections,
    proceed,
    // The question may stay open while another screen is in front, which its dialog must not cover.
    isAsking: isAsking && isInFront,
    stopAsking: () => setAsking(false),
    confirm,
  };
}
