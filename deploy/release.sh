#!/bin/sh
# Puts a browser build where the gateway serves it, under the eyes of members who have the last one open:
# sh deploy/release.sh dist/web /srv/member-app
set -e
build=$1
site=$2
test -f "$build/index.html"
mkdir -p "$site"

# Each file is moved in whole: most scripts stay the same from release to release, and a browser that got one half
# written would keep that for a year.
new=$site/.new
rm -rf "$new"
cp -R "$build" "$new"
(cd "$new" && find . -type d) | while read -r folder; do mkdir -p "$site/$folder"; done
(cd "$new" && find . -type f ! -path ./index.html) | while read -r file; do mv -f "$new/$file" "$site/$file"; done

# Pages that are open go on asking for the files of their release, so these are kept for a week from now on, however old
# they are. Where nobody has noted which they are, all may be.
if [ -s "$site/.released" ]; then
  while read -r file; do touch -c "$site/$file"; done < "$site/.released"
else
  find "$site" -type f -exec touch {} +
fi

# The start page comes last: all that it names is there by then. Before that nothing is replaced, and nothing goes.
mv -f "$new/index.html" "$site/index.html"
(cd "$build" && find . -type f) > "$site/.released"
rm -r "$new"
find "$site" -type f -mtime +7 -delete
