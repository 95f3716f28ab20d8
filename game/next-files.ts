/** The page names what this script will ask for. If it has not asked for that itself yet, it is time now: it arrives while the rest runs. */
const next = document.querySelector<HTMLTemplateElement>('#next');
if (next) document.head.append(next.content);
