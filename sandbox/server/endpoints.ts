import { files } from '../endpoints/files';
import { notifications } from '../endpoints/notifications';
import { reviews } from '../endpoints/reviews';
import { search } from '../endpoints/search';
import { teamChat } from '../endpoints/teamChat';
import { users } from '../endpoints/users';
import type { Endpoints } from './api';

/** Every area of endpoints, one file each in `../endpoints`. */
export const endpoints: Endpoints[] = [users, files, reviews, search, teamChat, notifications];
