import { useAuth } from '../../../contexts/AuthContext';
import { useKept } from '../../../kit/hooks/useKept';

export const useCampPictures = () => {
  const { theme, loadingScreenImagePath, loadingScreenPropImagePath } =
    useAuth().homeButtonInfo.camping ?? {};
  const key = theme && `CAMPING_THEME_${theme}`;
  return {
    background: useKept(key && `${key}_BACKGROUND`, loadingScreenImagePath),
    fire: useKept(key && `${key}_PROP`, loadingScreenPropImagePath),
  };
};
