/** Quick games for points. */
export { ComponentEntityExampleScreen as ComponentEntityExample } from '../../screens/ComponentEntityExample/ComponentEntityExampleScreen';
