import {showToast} from '../../../device/toast';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {openRoute} from '../../core/navigation/openRoute';
import {underLoader} from '../../core/overlays/underLoader';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {cancelApplication} from './stepRequests';

/** Cancels the application, and leaves for the home. */
export const useCancellation = () =>
  useSingleRun(async () => {
    if (!(await underLoader(cancelApplication))) return;
    showToast(OnboardingConst.APP_CANCELLED);
    openRoute('Dashboard');
  });
