import {WebPage} from '@/device/WebPage';
import {getTrainingVideosURL} from '@/trovik/core/requests/endpoints';
import {useSessionPage} from './useSessionPage';

export function TutorialModule() {
  const {headers, setToken} = useSessionPage();
  return <WebPage uri={getTrainingVideosURL()} headers={headers} scriptAfterLoad={setToken('Token')} />;
}
