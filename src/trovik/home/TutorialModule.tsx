/*
 * Shows the training videos as a web page, using the session's headers and the script from
 * `setToken`.
 */
import {WebPage} from '../../device/WebPage';
import {useSessionPage} from '../common/useSessionPage';
import {getTrainingVideosURL} from '../core/endpoints';

export function TutorialModule() {
  const {headers, setToken} = useSessionPage();
  return <WebPage uri={getTrainingVideosURL()} headers={headers} scriptAfterLoad={setToken('Token')} />;
}
