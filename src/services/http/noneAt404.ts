import { ServiceError } from './ServiceError';

/** For the `catch` of a call for a list: some banks answer 404 to customers who have none. Throws every other failure. */
export const noneAt404 =
  <None>(none: None) =>
  (error: unknown): None => {
    if (ServiceError.from(error).status === 404) return none;
    throw error;
  };
