/*
 * French wording for the history entries of a conversation: reminders, status changes, moves
 * between inboxes, labels and assignments. Two kinds of text are mixed here. The snooze and
 * livechat entries are whole sentences, while status, inbox, labels and assignees hold phrases
 * that start with a past participle and need a subject and auxiliary in front, such as "Vous avez"
 * or a name followed by "a". Rewording one of those phrases as a full sentence would break the
 * line it is joined into.
 */
import type { activityLogTexts as german } from '../de/activityLog';

/**
 * Marker numbers shift between variants: in snooze_created, defaults takes the person as {0} and
 * the date as {1}, but currentUser has no person, so the date is {0}. For labels and assignees,
 * single names one item, double names two, and multiple names one and counts the rest: four labels
 * give {1} = 3 and read "et 3 autres". The brackets and the @ are part of the pattern in double
 * and multiple, so keep them in place when rewording. "vous-même" and "vous" are worded to fit
 * after "à" in the assignee phrases.
 */
export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'Le rappel est arrivé à échéance : la conversation est de nouveau ouverte',
    },
    snooze_created: {
      defaults: '{0} a remis la conversation à plus tard, jusqu’au {1}',
      currentUser: 'Vous avez remis la conversation à plus tard, jusqu’au {0}',
    },
    snooze_updated: {
      defaults: '{0} a déplacé le rappel de la conversation au {1}',
      currentUser: 'Vous avez déplacé le rappel de la conversation au {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} a rouvert la conversation avant le rappel',
      currentUser: 'Vous avez rouvert la conversation avant le rappel',
    },
    snooze_deleted_by_new_message: {
      title: 'Un nouveau message du contact a rouvert la conversation avant le rappel',
    },
    livechat: {
      title: 'Une nouvelle session de chat en direct a commencé.\nLe contact ne voit plus les messages ci-dessus.',
    },
    status: {
      to_open: 'rouvert la conversation',
      to_done: 'marqué la conversation comme terminée',
      to_spam: 'signalé la conversation comme spam',
      to_trash: 'mis la conversation à la corbeille',
      to_snooze: 'remis la conversation à plus tard',
    },
    inbox: {
      title: 'déplacé la conversation de\n{0} vers {1}',
    },
    labels: {
      modal: {
        title: 'Étiquettes',
      },
      added: {
        single: 'ajouté l’étiquette {0}',
        double: 'ajouté les étiquettes [@{0} et {1}]',
        multiple: 'ajouté les étiquettes [@{0} et {1} autres]',
      },
      removed: {
        single: 'retiré l’étiquette {0}',
        double: 'retiré les étiquettes [@{0} et {1}]',
        multiple: 'retiré les étiquettes [@{0} et {1} autres]',
      },
      clear: {
        title: 'retiré toutes les étiquettes',
      },
    },
    assignees: {
      modal: {
        title: 'Utilisateurs',
      },
      self: 'vous-même',
      someone_self: 'vous',
      added: {
        single: 'attribué la conversation à {0}',
        double: 'attribué la conversation à [@{0} et {1}]',
        multiple: 'attribué la conversation à [@{0} et {1} autres]',
      },
      removed: {
        single: 'annulé l’attribution à {0}',
        double: 'annulé l’attribution à [@{0} et {1}]',
        multiple: 'annulé l’attribution à [@{0} et {1} autres]',
      },
      clear: {
        title: 'annulé toutes les attributions',
      },
    },
  },
};
