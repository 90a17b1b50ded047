/*
 * Stands in for the cards when a list of tasks or categories is empty.
 */
import {Empty} from '@/shared/ui/Empty';
import {Picture} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';

export const NoTasks = () => (
  <Empty picture={<Picture name="noTasks" size={96} />} text={CommonConst.NO_TASKS_TO_SHOW} />
);
