import {Navigation} from '#/navigation/Navigation';

/** Who leaves a download goes back to the others, and is offered nothing on the way. */
export const leaveOfflinePlayer = () => Navigation.goBack();
