import { useAuth } from '../../contexts/AuthContext';
import { useMusic } from '../../contexts/SoundContext';
import { type RouteParameters, useGo } from '../../kit/navigation';
import { Pictures } from '../../platform/pictures';
import { untilAnswered } from '../../platform/untilAnswered';

/** Out of a game that has changed the player, and may have played music of its own. */
export const useWayHome = () => {
  const { getUserInfo } = useAuth();
  const { playHomeBgm } = useMusic();
  const go = useGo();
  return (parameters?: RouteParameters['Home']) => {
    playHomeBgm();
    untilAnswered(getUserInfo).catch(console.warn);
    go.home(parameters);
    // So many foods and faces are of no use anywhere else.
    Pictures.clearMemory();
  };
};
