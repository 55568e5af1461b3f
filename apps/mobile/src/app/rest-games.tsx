export { RestGames as default } from '../screens/games/RestGames';
