import { ComingTab } from '../../screens/shell/ComingTab';

export default () => <ComingTab name="food" />;
