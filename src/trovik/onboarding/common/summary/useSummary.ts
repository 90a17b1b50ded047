import {useState} from 'react';
import {useOnEveryShow} from '../../../../shared/hooks/useOnShow';
import {useStepWork} from '../steps/useStepWork';

type Sections<Summary> = {[Name in keyof Summary]?: NonNullable<Summary[Name]>};

/** Read whenever the screen comes to the front. A section that a reply lacks stays as it was shown. */
export function useSummary<Summary extends object>(
  read: (life: AbortSignal) => Promise<Summary | undefined>,
) {
  const work = useStepWork();
  const [sections, setSections] = useState<Sections<Summary>>({});

  useOnEveryShow(async () => {
    const summary = await work(read);
    const present = Object.entries(summary ?? {}).filter(([, section]) => section != null);
    setSections(shown => ({...shown, ...Object.fromEntries(present)}));
  });

  return sections;
}
