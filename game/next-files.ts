/** The page names what this script will ask for. Asked for before the rest of it runs, it arrives meanwhile. */
const next = document.querySelector<HTMLTemplateElement>('#next');
if (next) document.head.append(next.content);
